import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { memo } from 'react';
import {
  IconCheck,
  IconCheckboxSelected,
  IconCheckboxUnselected,
  IconDefaultAvatar,
} from '../../../components/icons';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { PersonAvatar } from '../../../components/PersonAvatar';

const AVATAR = 32;

export interface EmployeeRowProps {
  employee: Employee;
  name: string;
  isChosen: boolean;
  multiple: boolean;
  onPress(employee: Employee): void;
}

const Box = ({ isChosen }: { isChosen: boolean }) =>
  isChosen ? <IconCheckboxSelected /> : <IconCheckboxUnselected />;

/** Thousands may scroll past, so a row is drawn again only when it changes. */
export const PortraitRow = memo(({ employee, name, isChosen, onPress }: EmployeeRowProps) => (
  <ChoiceRow
    label={name}
    isChosen={isChosen}
    icon={
      <>
        <Box isChosen={isChosen} />
        <PersonAvatar genderId={employee.genderId} width={AVATAR} />
      </>
    }
    mark={null}
    onPress={() => onPress(employee)}
  />
));

export const PlainRow = memo(({ employee, name, isChosen, multiple, onPress }: EmployeeRowProps) => (
  <ChoiceRow
    label={name}
    isChosen={isChosen}
    icon={<IconDefaultAvatar width={AVATAR} />}
    mark={multiple ? <Box isChosen={isChosen} /> : isChosen && <IconCheck />}
    onPress={() => onPress(employee)}
  />
));
