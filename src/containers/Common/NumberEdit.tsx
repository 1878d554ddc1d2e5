import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { InputPage } from '../../components/form/InputPage';
import { showFailure } from '../../components/toast';

interface Props {
  /** What the record holds now. */
  current?: string;
  placeholder: string;
  /** A number of digits alone. */
  isNumber?: boolean;
  validate(value: string, callback: (fault?: string) => void): void;
  onDone?(value: string): void;
}

/** The page of one number that must be right. An emptied input still shows the number that it had. */
export function NumberEdit({ current, placeholder, isNumber, validate, onDone }: Props) {
  const navigation = useNavigation();
  const [value, setValue] = useState(current ?? '');

  const save = () =>
    validate(value, (fault) => {
      if (fault) return showFailure(fault);
      if (!onDone) return;
      onDone(value);
      navigation.goBack();
    });

  return (
    <InputPage
      placeholder={current || placeholder}
      value={value}
      onChange={setValue}
      isNumber={isNumber}
      action="保存"
      disabled={!value && !current}
      onSubmit={save}
    />
  );
}
