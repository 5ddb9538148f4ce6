import { listOf, readTable } from "./table";

/** A way in which a restaurant differs from the others. */
export type Trait =
  | "no waitlist"
  | "waitlist closed"
  | "reservations"
  | "outside reservations"
  | "no to-go"
  | "outside to-go"
  | "no curbside"
  | "no delivery"
  | "coming soon"
  | "closed today"
  | "closed for good"
  | "franchise"
  | "live music"
  | "busy"
  | "quiet"
  | "sodium warnings";

export interface Place {
  name: string;
  street: string;
  city: string;
  state: string;
  stateName: string;
  zip: string;
  latitude: number;
  longitude: number;
  timeZone: string;
  areaCode: string;
  country: "US" | "CA";
  traits: string[];
}

const table = `
Orlando Millenia          | Conroy Road                      | Orlando      | FL | Florida        | 32839   | 28.4857 | -81.4312  | America/New_York    | 407 | live music
Kissimmee West            | West Irlo Bronson Highway        | Kissimmee    | FL | Florida        | 34747   | 28.3473 | -81.5893  | America/New_York    | 407 | reservations
Tampa Westshore           | North Westshore Boulevard        | Tampa        | FL | Florida        | 33607   | 27.9561 | -82.5255  | America/New_York    | 813 | busy
Atlanta Buckhead          | Peachtree Road NE                | Atlanta      | GA | Georgia        | 30326   | 33.8486 | -84.3733  | America/New_York    | 404 | reservations, live music
Charlotte SouthPark       | Sharon Road                      | Charlotte    | NC | North Carolina | 28211   | 35.1515 | -80.8316  | America/New_York    | 704 | waitlist closed
Philadelphia Center City  | Chestnut Street                  | Philadelphia | PA | Pennsylvania   | 19103   | 39.9512 | -75.1704  | America/New_York    | 215 | sodium warnings, no curbside
New York Midtown          | West 47th Street                 | New York     | NY | New York       | 10036   | 40.7593 | -73.9851  | America/New_York    | 212 | reservations, no curbside, busy
Chicago River North       | North Wabash Avenue              | Chicago      | IL | Illinois       | 60611   | 41.8919 | -87.6269  | America/Chicago     | 312 | no delivery
Dallas Galleria           | Dallas Parkway                   | Dallas       | TX | Texas          | 75240   | 32.9302 | -96.8205  | America/Chicago     | 972 | outside to-go
Austin Arboretum          | Research Boulevard               | Austin       | TX | Texas          | 78759   | 30.3901 | -97.7447  | America/Chicago     | 512 | coming soon
Denver Cherry Creek       | East 1st Avenue                  | Denver       | CO | Colorado       | 80206   | 39.7183 | -104.9531 | America/Denver      | 303 | closed today
Phoenix Biltmore          | East Camelback Road              | Phoenix      | AZ | Arizona        | 85016   | 33.5098 | -112.0272 | America/Phoenix     | 602 | quiet
Torrance Del Amo          | Hawthorne Boulevard              | Torrance     | CA | California     | 90503   | 33.8317 | -118.3523 | America/Los_Angeles | 310 | no waitlist
Seattle Southcenter       | Southcenter Parkway              | Tukwila      | WA | Washington     | 98188   | 47.4526 | -122.2631 | America/Los_Angeles | 206 | closed for good
Las Vegas Town Square     | South Las Vegas Boulevard        | Las Vegas    | NV | Nevada         | 89119   | 36.0686 | -115.1737 | America/Los_Angeles | 702 | franchise, outside reservations
Calgary Chinook           | Macleod Trail SW                 | Calgary      | AB | Alberta        | T2H 0K8 | 50.9981 | -114.0735 | America/Edmonton    | 403 | no to-go
`;

/** The places at which the brands have restaurants. */
export const places: readonly Place[] = readTable(table).map(
  ([name, street, city, state, stateName, zip, north, east, timeZone, areaCode, traits]) => ({
    name,
    street,
    city,
    state,
    stateName,
    zip,
    timeZone,
    areaCode,
    latitude: Number(north),
    longitude: Number(east),
    country: state === "AB" ? "CA" : "US",
    traits: listOf(traits),
  }),
);
