import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { EmptyList } from '../../../components/list/EmptyList';
import type { HeldRecord } from '../../../navigation/params/held';
import { useHeader } from '../../../navigation/useHeader';
import { type HeldForm, showHeld } from './heldKind';
import { WholeRecord } from './WholeRecord';

interface Props<R extends object, V extends object> extends HeldRecord<R> {
  kind: HeldForm<R, V>;
  /** One of several: once it is deleted there is nothing more to see. */
  isListed?: boolean;
}

/** One record to read, and the way to change it. */
export function HeldDetailPage<R extends object, V extends object>(props: Props<R, V>) {
  const { kind, isListed, record, onDone, onRemove } = props;
  const [shown, setShown] = useState(record);
  const navigation = useNavigation();

  const edit = () =>
    showHeld<R>(kind.editRoute, {
      record: shown,
      onDone(changed) {
        setShown(changed);
        onDone(changed);
      },
      onRemove:
        shown &&
        onRemove &&
        (() => {
          if (isListed) navigation.goBack();
          else setShown(kind.none);
          onRemove();
        }),
    });
  useHeader({ right: <HeaderTextButton title={shown ? '编辑' : '添加'} onPress={edit} /> });

  if (!shown) return <EmptyList onAdd={edit} />;
  return <WholeRecord record={shown} groupsOf={kind.groupsOf} />;
}
