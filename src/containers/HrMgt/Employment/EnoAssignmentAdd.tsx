import type { ChosenRow } from '../../../components/form/choices';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { showHint } from '../../../components/toast';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { addition, enoFacets, findSame } from '../../../shared/employment/enoFacets';

const WORDS = {
  EnoOrgAdd: { facet: enoFacets.org, title: '添加部门', required: '请选择部门', busy: '正在添加' },
  EnoReportToAdd: { facet: enoFacets.reportTo, title: '汇报人', required: '请选择汇报人', busy: '正在添加' },
  EnoJobAdd: { facet: enoFacets.job, title: '添加职位', required: '请选择工作职位', busy: '正在保存...' },
  EnoPosAdd: { facet: enoFacets.pos, title: '添加岗位', required: '请选择工作岗位', busy: '正在添加' },
  EnoLocAdd: { facet: enoFacets.loc, title: '添加地点', required: '请选择工作地点', busy: '正在添加...' },
  EnoPayMethodAdd: {
    facet: enoFacets.payMethod,
    title: '支付方式',
    required: '请选择支付方式',
    busy: '正在添加...',
  },
};

/** Assigns an employment to one more unit, job, position, boss, place or pay method. The route says which. */
export default function EnoAssignmentAdd({ navigation, route }: ScreenProps<keyof typeof WORDS>) {
  const { eno, assignments } = route.params;
  const { facet, busy, ...words } = WORDS[route.name];
  const table = (): FormTable<{ chosen: ChosenRow | null }> => [
    {
      row: 'choice',
      field: 'chosen',
      ...words,
      pick: async (before) => (await facet.choose(before)) ?? before,
    },
  ];
  const form = useRecordForm({ chosen: null }, table);
  const send = useSendAndLeave();

  function save() {
    const id = form.validate()?.chosen?.id;
    if (id == null) return;
    if (!findSame(facet, assignments, id)) return void send({ action: addition(facet, eno?.id, id), busy });
    showHint(facet.sameAdded);
    navigation.goBack();
  }

  useHeader({ right: <HeaderTextButton title="保存" onPress={save} /> });

  return <RecordForm form={form} />;
}
