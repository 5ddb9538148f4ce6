/* Converts the places that the geocoding service finds. */

export interface GeocodingResponse {
  status?: string;
  results?: {
    types?: string[];
    formatted_address?: string;
    place_id?: string;
    geometry: { location: { lat: number; lng: number } };
    address_components?: { short_name: string; types: string[] }[];
  }[];
}

export function placeRecords({ status, results }: GeocodingResponse) {
  if (status !== "OK") return [];
  return (results ?? []).map((result) => {
    const partOf = (type: string) =>
      result.address_components?.findLast(({ types }) => types.includes(type))?.short_name ?? null;
    return {
      addressTypes: result.types ?? [],
      country: partOf("country"),
      formattedAddress: result.formatted_address,
      latitude: result.geometry.location.lat,
      longitude: result.geometry.location.lng,
      locality: partOf("locality"),
      placeId: result.place_id,
      postalCode: partOf("postal_code"),
      state: partOf("administrative_area_level_1"),
      subLocality: partOf("sublocality"),
    };
  });
}
