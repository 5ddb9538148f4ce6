export const MONTHS = [
  { code: "Jan", val: 1, fullName: "January" },
  { code: "Feb", val: 2, fullName: "February" },
  { code: "Mar", val: 3, fullName: "March" },
  { code: "Apr", val: 4, fullName: "April" },
  { code: "May", val: 5, fullName: "May" },
  { code: "Jun", val: 6, fullName: "June" },
  { code: "Jul", val: 7, fullName: "July" },
  { code: "Aug", val: 8, fullName: "August" },
  { code: "Sep", val: 9, fullName: "September" },
  { code: "Oct", val: 10, fullName: "October" },
  { code: "Nov", val: 11, fullName: "November" },
  { code: "Dec", val: 12, fullName: "December" },
] as const;
