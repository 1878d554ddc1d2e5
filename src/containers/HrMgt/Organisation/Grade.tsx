import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Grade as GradeRecord } from '@vorund/korvo-hr-model/lib/records/grade';
import type { EffectAction } from '@vorund/korvo-util';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { askToDelete, offer } from '../../../components/ask';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { Loaded } from '../../../components/list/Loaded';
import { OpensForms } from '../../../components/list/OpensForms';
import { Divider, ListFooter } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { color } from '../../../components/theme';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { useAddInHeader } from '../../../shared/records/RecordHeader';

type Props = ScreenProps<'Grade'>;

/** The ranks of the company. */
export default function Grade(props: Props) {
  const add = () => props.navigation.navigate('GradeEdit', { ...props.route.params });
  useAddInHeader('职级', add);
  return (
    <Loaded load={() => readList(hr.gradeList())} onAdd={add}>
      {(grades) => <List {...props} grades={grades} />}
    </Loaded>
  );
}

function List({ navigation, route, grades }: Props & { grades: GradeRecord[] }) {
  const [showsSealed, setShowsSealed] = useState(false);
  const change = (busy: string, action: EffectAction) => perform({ action, busy });

  function menu(grade: GradeRecord) {
    const one = { gradeId: grade.id };
    const remove = () => void change('正在删除', hr.gradeDelete(one));
    offer(
      { text: '编辑', does: () => navigation.navigate('GradeEdit', { ...route.params, grade }) },
      grade.timeSealed
        ? { text: '解封', does: () => void change('正在保存', hr.gradeUnseal(one)) }
        : { text: '封存', does: () => void change('正在保存', hr.gradeSeal(one)) },
      { text: '删除', isDanger: true, does: () => askToDelete(grade.name, remove) },
    );
  }

  const sorted = orderBy(grades, ['gradeSeriesId', 'levelSeq']);
  const sealed = sorted.filter(({ timeSealed }) => timeSealed);
  const row = (grade: GradeRecord) => (
    <FormFieldRow
      key={grade.id}
      title={`${grade.name}  ${grade.gradeSeriesName ?? ''}`}
      titleWidth="60%"
      titleStyle={{ color: color.text }}
      align="right"
      value={`等级序号=${grade.levelSeq ?? ''}`}
      onPress={() => menu(grade)}
    />
  );

  return (
    <ScrollView>
      <Divider />
      <OpensForms>
        {sorted.filter(({ timeSealed }) => !timeSealed).map(row)}
        {sealed.length > 0 && !showsSealed && (
          <TextButton title="查看已封存职级" onPress={() => setShowsSealed(true)} />
        )}
        {sealed.length > 0 && showsSealed && [<HeadingRow key="sealed" title="已封存" />, ...sealed.map(row)]}
      </OpensForms>
      <ListFooter />
    </ScrollView>
  );
}
