import { extractFromFullName } from "vornix/foundation/names";
import { SocialMediaType, type SocialProfile } from "../../types/user-types";

/* Converts profiles of social networks. */

interface FacebookUser {
  id?: string;
  email?: string;
  name?: string;
  picture?: { data?: { url?: string } };
}

interface GoogleUser {
  id?: string;
  email?: string;
  given_name?: string;
  family_name?: string;
  picture?: string;
}

export function facebookProfile({ id, email, name, picture }: FacebookUser): SocialProfile {
  const { first: firstName, last: lastName } = extractFromFullName(name);
  return { type: SocialMediaType.FACEBOOK, id, email, firstName, lastName, picture: picture?.data };
}

export const googleProfile = (user: GoogleUser): SocialProfile => ({
  type: SocialMediaType.GOOGLEPLUS,
  id: user.id,
  email: user.email,
  firstName: user.given_name,
  lastName: user.family_name,
  picture: { url: user.picture },
});
