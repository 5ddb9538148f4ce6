export interface Size {
  width: number;
  height: number;
}

const largestScale = 4;

export const clampScale = (scale: number) => Math.min(largestScale, Math.max(1, scale));

/** Returns the size at which a picture with this ratio fits into the frame. */
export function fitInside(ratio: number, frame: Size): Size {
  const width = Math.min(frame.width, frame.height * ratio);
  return { width, height: width / ratio };
}

/** Limits the offset of a zoomed picture, so that it can't be moved beyond its edges. */
export function clampOffset(offset: number, scale: number, length: number, frame: number): number {
  const most = Math.max(0, (length * scale - frame) / 2);
  return Math.min(most, Math.max(-most, offset)) || 0;
}
