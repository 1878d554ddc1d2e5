import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { isOn } from '../../../components/form/flags';
import { Loaded } from '../../../components/list/Loaded';
import { ListFooter } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { isSameId } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';
import { groupExpenseTypes } from './expenseTypes';
import { ModalHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';

export default function ExpenseTypeSelectModal({
  navigation,
  route: { params },
}: ScreenProps<'ExpenseTypeSelectModal'>) {
  const [choice, choose] = useState(params.value as ExpenseType | undefined);

  function done() {
    navigation.goBack();
    if (choice) params.onDone?.(choice);
  }

  async function load() {
    const types = await readList(exp.expenseSetupExpTypeListGet());
    return types && groupExpenseTypes(types, params);
  }

  return (
    <PickerScreen>
      <ModalHeader
        title={params.title}
        doneButtonVisible={Boolean(choice)}
        onPressClose={navigation.goBack}
        onPressDone={done}
      />
      <Loaded load={load}>
        {(groups) => (
          <ScrollView>
            {groups.map((group) => (
              <View key={group[0].id} style={styles.group}>
                {group.map((type) =>
                  isOn(type.nonRef) ? (
                    <AppText key={type.id} accessibilityRole="header" style={styles.caption}>
                      {type.name}
                    </AppText>
                  ) : (
                    <Cell
                      key={type.id}
                      type={type}
                      isChosen={choice?.id != null && isSameId(type.id, choice.id)}
                      onPress={() => choose(type)}
                    />
                  ),
                )}
              </View>
            ))}
            <ListFooter />
          </ScrollView>
        )}
      </Loaded>
    </PickerScreen>
  );
}

interface CellProps {
  type: ExpenseType;
  isChosen: boolean;
  onPress(): void;
}

function Cell({ type, isChosen, onPress }: CellProps) {
  const TypeIcon = expenseTypeIcon(type.id);
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, (isChosen || pressed) && styles.chosen]}
    >
      <TypeIcon width={30} />
      <AppText numberOfLines={2} style={styles.name}>
        {type.name}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', marginTop: space(4), backgroundColor: color.surface },
  caption: { width: '100%', paddingTop: space(3), paddingHorizontal: space(4), color: color.label },
  cell: {
    width: `${100 / 3}%`,
    minHeight: 85,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space(1),
    padding: space(1),
  },
  chosen: { backgroundColor: color.blueFaint },
  name: { textAlign: 'center' },
});
