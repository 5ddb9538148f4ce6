import { ReserveTablePage } from "vornix/features/reservations/view/reserve-table-page";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface ReserveTableProps {
  navigation: { setParams(params: object): void };
  route: Route<"ReserveTable">;
}

export function ReserveTable({ navigation, route }: ReserveTableProps) {
  return (
    <ReserveTablePage
      confirmationNumber={readParam(route.params, "confirmationNumber")}
      onLinkFollowed={() => navigation.setParams({ confirmationNumber: undefined })}
      reservationDate={readParam(route.params, "reservationDate")}
    />
  );
}
