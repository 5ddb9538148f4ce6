/** A sample account at the simulated social networks. */
export interface SocialAccount {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
}

export const networks = { google: "googleplus", facebook: "facebook", apple: "apple" };

export type Network = keyof typeof networks;

export const isNetwork = (name: string): name is Network => Object.hasOwn(networks, name);

/** Ana's accounts are linked to her profile, and Leo's aren't. Mia has no profile. */
export const socialAccounts: SocialAccount[] = [
  { id: "840001", email: "ana@example.com", firstName: "Ana", lastName: "Ortega" },
  { id: "840002", email: "leo@example.com", firstName: "Leo", lastName: "Park" },
  { id: "840003", email: "mia@example.com", firstName: "Mia", lastName: "Berg" },
];

/** Returns the account as it is stored in `Guest.socialAccounts`. */
export const linkOf = (network: Network, { id }: SocialAccount) => `${networks[network]}:${id}`;
