/** The commerce server's older endpoints want lists and maps to name their classes. */

const listClass = "java.util.ArrayList";

export const typedList = (elementClass: string, values: unknown[]) => ({
  "atg-rest-class-type": listClass,
  "atg-rest-class-descriptor": {
    "atg-rest-values": { "container-class": listClass, "element-class": elementClass },
  },
  "atg-rest-values": values,
});

export const typedMap = (values: object) => ({
  "atg-rest-class-type": "java.util.HashMap",
  "atg-rest-values": values,
});
