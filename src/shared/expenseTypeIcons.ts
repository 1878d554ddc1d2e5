import * as Icons from '../components/icons';

const ICONS: Record<string, Icons.Icon> = {
  1000: Icons.IconExpTravel,
  1010: Icons.IconExpAirplane,
  1011: Icons.IconExpTrain,
  1012: Icons.IconExpCoach,
  1013: Icons.IconExpShip,
  1020: Icons.IconExpOdometer,
  1021: Icons.IconExpTolls,
  1030: Icons.IconExpInsurance,
  2000: Icons.IconExpAccommodation,
  3000: Icons.IconExpFood,
  4000: Icons.IconExpTravel,
  4010: Icons.IconExpTaxi,
  4011: Icons.IconExpParking,
  4012: Icons.IconExpRefueling,
  4013: Icons.IconExpBus,
  5000: Icons.IconExpenseApply,
  5010: Icons.IconExpenseApply,
  5011: Icons.IconExpenseApply,
  5012: Icons.IconExpenseApply,
  6000: Icons.IconExpCommunication,
};

export const expenseTypeIcon = (id: unknown): Icons.Icon => ICONS[String(id)] ?? Icons.IconExpOther;
