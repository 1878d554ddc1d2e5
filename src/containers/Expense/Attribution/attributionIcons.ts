import * as Icons from '../../../components/icons';

const ICONS: Record<string, Icons.Icon> = {
  200402: Icons.IconExpPropertyOrg,
  200403: Icons.IconExpPropertyAccountTitle,
  200404: Icons.IconExpPropertyCostCenter,
  200405: Icons.IconExpPropertyProduct,
  200406: Icons.IconExpPropertyProject,
  200407: Icons.IconExpPropertyCustomer,
  200408: Icons.IconExpPropertyProvider,
  200409: Icons.IconExpPropertyBudgetItem,
};

/** Companies may have columns of their own beside these. */
export const attributionIcon = (colId: string) => ICONS[colId] ?? Icons.IconExpPropertyCustom;
