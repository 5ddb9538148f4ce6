export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Side = "top" | "bottom" | "left" | "right";

/** The side of the anchor, then the alignment along it. The default alignment is centred. */
export type Placement =
  Side | `${"top" | "bottom"} ${"left" | "right"}` | `${"left" | "right"} ${"top" | "bottom"}`;

interface PopoverPlace {
  side: Side;
  x: number;
  y: number;
  /**
   * Distance of the arrow's middle from the bubble's left edge, or from its top edge if the arrow
   * is on the left or right.
   */
  arrow: number;
}

interface PopoverRequest {
  anchor: Rectangle;
  size: { width: number; height: number };
  /** The area that the bubble may cover. */
  area: Rectangle;
  placement: Placement;
  /** Distance from the anchor. */
  offset: number;
  /** Shift along the anchor's side. */
  crossOffset: number;
  /** The smallest distance between the arrow's middle and the bubble's corners. */
  arrowInset: number;
}

const opposite: Record<Side, Side> = { top: "bottom", bottom: "top", left: "right", right: "left" };

const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

/** Positions a bubble next to its anchor, and within the area if it fits. */
export function placePopover(request: PopoverRequest): PopoverPlace {
  const { anchor, size, area, offset, crossOffset, arrowInset } = request;
  const [wanted, alignment] = request.placement.split(" ") as [Side, Side | undefined];

  const roomAt: Record<Side, number> = {
    top: anchor.y - area.y,
    bottom: area.y + area.height - anchor.y - anchor.height,
    left: anchor.x - area.x,
    right: area.x + area.width - anchor.x - anchor.width,
  };
  const isUpright = wanted === "top" || wanted === "bottom";
  const needed = offset + (isUpright ? size.height : size.width);
  const other = opposite[wanted];
  const side = roomAt[wanted] < needed && roomAt[other] > roomAt[wanted] ? other : wanted;

  const along = (start: number, length: number, own: number) => {
    if (alignment === "left" || alignment === "top") return start + crossOffset;
    if (alignment) return start + length - own + crossOffset;
    return start + (length - own) / 2 + crossOffset;
  };
  const wantedX = isUpright
    ? along(anchor.x, anchor.width, size.width)
    : side === "left"
      ? anchor.x - offset - size.width
      : anchor.x + anchor.width + offset;
  const wantedY = !isUpright
    ? along(anchor.y, anchor.height, size.height)
    : side === "top"
      ? anchor.y - offset - size.height
      : anchor.y + anchor.height + offset;
  const x = clamp(wantedX, area.x, area.x + area.width - size.width);
  const y = clamp(wantedY, area.y, area.y + area.height - size.height);

  const middle = isUpright ? anchor.x + anchor.width / 2 - x : anchor.y + anchor.height / 2 - y;
  const length = isUpright ? size.width : size.height;
  return { side, x, y, arrow: clamp(middle, arrowInset, length - arrowInset) };
}
