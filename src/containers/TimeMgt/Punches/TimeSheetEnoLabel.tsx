import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { TimeType } from '@vorund/korvo-time-model/lib/records/timeType';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { isOn } from '../../../components/form/flags';
import { Caption } from '../../../components/list/Caption';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { Loaded } from '../../../components/list/Loaded';
import { Divider, ListFooter } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { timeSheetAudit } from './punches';

/** What a record is mostly changed into. */
const USUAL = [
  [110, 521, 522],
  [210, 220],
  [410, 411],
  [310, 320, 330],
];

const QUESTION = { title: '是否保存？', message: '不保存将丢失选择的类型' };

const readTypes = () =>
  readList({ action: time.timeSetupTimeTypeListGet({}), audit: timeSheetAudit('获取时间类型列表') });

/** What a punch record counts as. The way back saves; without another choice nothing is sent. */
export default function TimeSheetEnoLabel({ route }: ScreenProps<'TimeSheetEnoLabel'>) {
  const { tmTypeId, formalId } = route.params;
  const [chosen, choose] = useState<TimeType>();
  const [showsAll, setShowsAll] = useState(false);
  const isChanged = chosen !== undefined && !isSameId(chosen.id, tmTypeId);

  const save = async () =>
    chosen &&
    perform({
      action: time.timeReportPunchLabel({ formalId, tmTypeId: chosen.id }),
      audit: timeSheetAudit('打卡标记', `, 标记类型${chosen.id} ${chosen.name}, 规整信息id ${formalId}`, 3),
      busy: '正在操作',
      done: '操作成功',
    });
  const { leave, saveAndLeave } = useLeave({ question: isChanged ? QUESTION : undefined, save });
  useHeader({ back: isChanged ? saveAndLeave : leave });

  const row = (type: TimeType) => (
    <ChoiceRow
      key={type.id}
      label={type.name}
      isChosen={isSameId(type.id, chosen?.id ?? tmTypeId)}
      onPress={() => choose(type)}
    />
  );

  return (
    <Loaded load={readTypes}>
      {(types) => (
        <ScrollView>
          {showsAll ? (
            <>
              <Divider />
              {types.map((type) =>
                isOn(type.nonRef) ? <Caption key={type.id} text={type.name} /> : row(type),
              )}
            </>
          ) : (
            <>
              {USUAL.map((ids) => (
                <View key={ids[0]}>
                  <Divider />
                  {types.filter(({ id }) => ids.includes(Number(id))).map(row)}
                </View>
              ))}
              <TextButton title="更多..." onPress={() => setShowsAll(true)} />
            </>
          )}
          <ListFooter />
        </ScrollView>
      )}
    </Loaded>
  );
}
