/* Some endpoints of the commerce server need class names on lists and maps. */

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
