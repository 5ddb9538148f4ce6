/**
 * The SVG paths of a vehicle from the side, 38 units wide: the painted body, its inner outline,
 * windows and doors, and wheels.
 */
interface Drawing {
  height: number;
  body: string;
  inside: string;
  parts: string;
  wheels: string;
}

const drawings: Record<string, Drawing> = {
  Car: {
    height: 17,
    body: "M1.9 13.5Q0.5 13.5 0.5 12.1L0.5 10.4Q0.5 9 1.5 8.2L1.5 8.2Q2.5 7.4 3.9 7.2L7.1 6.8Q8.5 6.6 9.4 5.5L12.6 1.6Q13.5 0.5 14.9 0.5L22.6 0.5Q24 0.5 25 1.5L29.5 5.6Q30.5 6.6 31.9 6.9L34.1 7.3Q35.5 7.6 36.5 8.5L36.5 8.5Q37.5 9.4 37.5 10.8L37.5 12.1Q37.5 13.5 36.1 13.5Z",
    inside:
      "M2.4 12.5Q1.5 12.5 1.5 11.6L1.5 10.4Q1.5 9.5 2.2 8.9L2.2 8.9Q2.9 8.4 3.8 8.2L8.1 7.7Q9 7.5 9.6 6.8L13.4 2.2Q14 1.5 14.9 1.5L22.7 1.5Q23.6 1.5 24.3 2.1L29.4 6.9Q30 7.5 30.9 7.7L34.2 8.4Q35 8.5 35.7 9.1L35.8 9.2Q36.5 9.8 36.5 10.7L36.5 11.6Q36.5 12.5 35.6 12.5Z",
    parts: "M9 6.6H29.8V7.4H9ZM15.4 0.9H16.3V6.8H15.4ZM21.6 0.9H22.5V6.8H21.6Z",
    wheels:
      "M5.6 13.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0ZM26.2 13.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0Z",
  },
  SUV: {
    height: 19,
    body: "M1.9 15.5Q0.5 15.5 0.5 14.1L0.5 3.6Q0.5 2.2 1.3 1.4L1.3 1.4Q2 0.5 3.4 0.5L21.6 0.5Q23 0.5 23.9 1.6L27.6 6.3Q28.5 7.4 29.9 7.6L34.6 8.4Q36 8.6 36.8 9.5L36.8 9.5Q37.5 10.4 37.5 11.8L37.5 14.1Q37.5 15.5 36.1 15.5Z",
    inside:
      "M2.4 14.5Q1.5 14.5 1.5 13.6L1.5 3.5Q1.5 2.6 2 2L2 2Q2.5 1.5 3.4 1.5L21.6 1.5Q22.5 1.5 23.1 2.2L27.4 7.6Q28 8.3 28.8 8.5L34.6 9.4Q35.5 9.5 36 10.1L36 10.1Q36.5 10.8 36.5 11.7L36.5 13.6Q36.5 14.5 35.6 14.5Z",
    parts: "M1 7.4H28V8.2H1ZM9 0.9H9.9V7.8H9ZM17.2 0.9H18.1V7.8H17.2Z",
    wheels:
      "M5.6 15.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0ZM26.2 15.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0Z",
  },
  Truck: {
    height: 19,
    body: "M1.9 15.5Q0.5 15.5 0.5 14.1L0.5 8.8Q0.5 7.4 1.9 7.4L15.6 7.4Q17 7.4 17.2 6L17.8 1.9Q18 0.5 19.4 0.5L24.6 0.5Q26 0.5 26.7 1.7L29.3 6.2Q30 7.4 31.4 7.7L34.6 8.3Q36 8.6 36.8 9.5L36.8 9.5Q37.5 10.4 37.5 11.8L37.5 14.1Q37.5 15.5 36.1 15.5Z",
    inside:
      "M2.4 14.5Q1.5 14.5 1.5 13.6L1.5 9.3Q1.5 8.4 2.4 8.4L17 8.4Q17.9 8.4 18 7.5L18.7 2.4Q18.9 1.5 19.8 1.5L24.5 1.5Q25.4 1.5 25.9 2.3L28.9 7.5Q29.4 8.3 30.2 8.5L34.6 9.3Q35.5 9.5 36 10.1L36 10.1Q36.5 10.8 36.5 11.7L36.5 13.6Q36.5 14.5 35.6 14.5Z",
    parts: "M17 7.4H29.4V8.2H17ZM17.4 7.4H18.3V15H17.4Z",
    wheels:
      "M5 15.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0ZM26.2 15.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0Z",
  },
  Van: {
    height: 20,
    body: "M1.9 16.5Q0.5 16.5 0.5 15.1L0.5 3.8Q0.5 2.4 1.4 1.5L1.4 1.5Q2.2 0.5 3.6 0.5L24.6 0.5Q26 0.5 27 1.5L32.5 7.4Q33.5 8.4 34.8 8.9L35.2 9.1Q36.5 9.6 37 10.5L37 10.5Q37.5 11.4 37.5 12.8L37.5 15.1Q37.5 16.5 36.1 16.5Z",
    inside:
      "M2.4 15.5Q1.5 15.5 1.5 14.6L1.5 3.7Q1.5 2.8 2.1 2.1L2.1 2.1Q2.6 1.5 3.5 1.5L24.7 1.5Q25.6 1.5 26.2 2.2L32.3 8.6Q32.9 9.2 33.8 9.6L35 10.1Q35.8 10.4 36.1 11L36.1 11Q36.5 11.7 36.5 12.6L36.5 14.6Q36.5 15.5 35.6 15.5Z",
    parts: "M17 8.2H32.8V9H17ZM17 0.9H17.9V16H17ZM25 0.9H25.9V8.4H25Z",
    wheels:
      "M5.6 16.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0ZM26.2 16.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0-6.4 0Z",
  },
  Other: {
    height: 17,
    body: "M8.9 7.3Q8 6.2 9.4 6.2L16.1 6.2Q17.5 6.2 18.6 5.3L18.9 5.1Q20 4.2 21.4 4.2L24 4.2Q25.4 4.2 25.8 5.5L26.2 6.7Q26.6 8 25.7 9L23.3 11.6Q22.4 12.6 21 12.6L14.9 12.6Q13.5 12.6 12.6 11.5Z",
    inside:
      "M10.8 7.9Q10.2 7.2 11.1 7.2L17 7.2Q17.9 7.2 18.6 6.6L19.6 5.8Q20.4 5.2 21.3 5.2L23.8 5.2Q24.7 5.2 24.9 6.1L25.2 6.9Q25.5 7.8 24.9 8.4L22.6 10.9Q22 11.6 21.1 11.6L14.9 11.6Q14 11.6 13.4 10.9Z",
    parts:
      "M22.4 1.1Q22.4 0.6 22.9 0.6L26.5 0.6Q27 0.6 27.2 1.1L31.8 11.9Q32 12.4 31.5 12.6L31.4 12.7Q30.9 12.9 30.7 12.4L26.4 2.2Q26.2 1.7 25.7 1.7L22.9 1.7Q22.4 1.7 22.4 1.2ZM6.5 12.1H14V13.1H6.5Z",
    wheels:
      "M2.4 12.4a4.2 4.2 0 1 0 8.4 0a4.2 4.2 0 1 0-8.4 0ZM3.8 12.4a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0-5.6 0ZM27.2 12.4a4.2 4.2 0 1 0 8.4 0a4.2 4.2 0 1 0-8.4 0ZM28.6 12.4a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0-5.6 0Z",
  },
};

/** Returns the drawing for a vehicle type, whether it is in upper or lower case. */
export const vehicleDrawing = (type?: string | null): Drawing | undefined =>
  Object.entries(drawings).find(([kind]) => kind.toLowerCase() === type?.toLowerCase())?.[1];

/**
 * Returns the vehicle's drawing as SVG markup for web pages. The page sets the colour of the class
 * "ico-vehicle". Unknown types are drawn as a car.
 */
export function vehiclePicture(type?: string | null): string {
  const { height, body, inside, parts, wheels } = drawings[type ?? ""] ?? drawings.Car;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" class="ico-vehicle" width="38" height="${height}" viewBox="0 0 38 ${height}">`,
    `<path fill-opacity=".25" d="${body}"/>`,
    `<path fill-rule="evenodd" d="${body}${inside}"/>`,
    `<path d="${parts}"/><path fill-rule="evenodd" d="${wheels}"/>`,
    "</svg>",
  ].join("");
}
