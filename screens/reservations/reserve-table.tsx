import { ReserveTablePage } from "vornix/features/reservations/view/reserve-table-page";
import { readParam } from "../../navigation/route-params";

interface ReserveTableProps {
  navigation: { setParams(params: object): void };
  route: { params?: object };
}

export function ReserveTable({ navigation, route }: ReserveTableProps) {
  const read = (name: string) => readParam(route.params, name) as string | undefined;
  return (
    <ReserveTablePage
      confirmationNumber={read("confirmationNumber")}
      onLinkFollowed={() => navigation.setParams({ confirmationNumber: undefined })}
      reservationDate={read("reservationDate")}
    />
  );
}
