/** The fields of the profile that have a form of their own. */
export enum ActiveInputField {
  FIRST_NAME = 0,
  LAST_NAME = 1,
  MOBILE_NUMBER = 2,
  EMAIL = 3,
  PASSWORD = 4,
  DOB = 5,
}
