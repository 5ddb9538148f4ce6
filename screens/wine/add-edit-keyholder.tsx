import { AddEditKeyholder } from "vornix/features/wine/keyholders/view/add-edit-keyholder";

interface AddEditKeyholderScreenProps {
  route: { params?: { edit?: boolean; userId?: string } };
}

export const AddEditKeyholderScreen = ({ route }: AddEditKeyholderScreenProps) => (
  <AddEditKeyholder {...route.params} />
);
