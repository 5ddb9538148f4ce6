import type { CurbsideModel } from "./curbside-model";

export interface CheckInProblem {
  message: string;
  button: string;
}

export function vehicleProblem({ vehicleType, vehicleColor }: CurbsideModel) {
  if (vehicleType && vehicleColor) return null;
  const missing = [!vehicleType && "type", !vehicleColor && "color"].filter(Boolean).join(" and ");
  return { message: `Please select a vehicle ${missing}.`, button: "OK" };
}

export function parkingProblem(model: CurbsideModel): CheckInProblem | null {
  const { parkingSpotValue: spot, parkingDescription: text } = model;
  const { maxParkingSpotNumber: lastSpot, maxCharacterLimitForDesc: longest } = model;
  if (model.parkingSpotNumberVisible) {
    if (!spot) return { message: "Please enter a parking spot number.", button: "Add" };
    if (Number(spot) <= Number(lastSpot ?? Number.POSITIVE_INFINITY)) return null;
    const range = `The available parking spot range is 1 to ${lastSpot}.`;
    return { message: `Invalid parking spot number. ${range}`, button: "Update" };
  }
  if (!text) return { message: "Please enter your parking spot details.", button: "Add" };
  if (text.length <= longest) return null;
  const limit = `Please only use up to ${longest} characters for the parking description.`;
  return { message: limit, button: "Update" };
}
