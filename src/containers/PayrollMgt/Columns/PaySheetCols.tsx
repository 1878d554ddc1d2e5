import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { matchColumns, stylePcDisplayFormat } from '@vorund/korvo-payroll-model/lib/payUtil';
import type { Column, PayElement } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useState } from 'react';
import { askToDelete } from '../../../components/ask';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { ListFooter } from '../../../components/Spacers';
import { showAlert } from '../../../components/showAlert';
import { perform } from '../../../helpers/perform';
import { read, readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useLeave } from '../../../navigation/useLeave';
import { applyColumns } from './applyColumns';
import { elementAudit, sheetAudit } from './audit';
import { ElementColumns } from './ElementColumns';

/** Job number, name and department stand before the pay. */
const FIXED_COLUMNS = 3;

const UNAPPLIED = { title: '是否重新保存设置？', message: '不保存，薪酬表将不会按新的项目计算' };
const APPLYING = { title: '薪酬表正在计算', message: '现在返回，计算和保存会继续，完成前请不要退出登录' };

/** The elements of a pay sheet with their columns. An open sheet is calculated with them when the screen is left. */
export default function PaySheetCols({ navigation, route }: ScreenProps<'PaySheetCols'>) {
  const { paySheetPeriod, readOnly, isFromPeriod } = route.params;
  const { id: paySheetPeriodId, paySheetId, paySheetName } = paySheetPeriod;
  const [hasFailed, setFailed] = useState(false);

  async function apply() {
    const isApplied = await applyColumns(paySheetPeriodId, {
      // The service may have let go of it meanwhile, and would fail at each try.
      isClosed: isFromPeriod || hasFailed,
      isWatched: navigation.isFocused,
    });
    setFailed(!isApplied);
    if (!isApplied && !navigation.isFocused())
      showAlert(`${paySheetName ?? '薪酬表'}没有按新的项目算完`, '请重新打开设置，返回时会再次计算');
    return isApplied;
  }

  useLeave({
    question: hasFailed ? UNAPPLIED : undefined,
    save: apply,
    close: async () => readOnly || hasFailed || apply(),
    closing: APPLYING,
  });

  async function load() {
    const layout = await read<string | null>({
      action: payroll.payOrgStylePcDisplayGet({ paySheetObjectId: paySheetId }),
      audit: sheetAudit(1, '获取薪酬表样式', `获取薪酬表样式paySheetObjectId: ${paySheetId}`),
    });
    const elements =
      layout &&
      (await readList<PayElement>({
        action: payroll.elementListGetByProc({}),
        audit: elementAudit(1, '加载显示元素'),
      }));
    return elements && matchColumns(stylePcDisplayFormat(layout.data), elements).slice(FIXED_COLUMNS);
  }

  const remove = ({ title, elementId: id }: Column) =>
    askToDelete(title, () =>
      perform({
        action: payroll.elementDelete({ id }),
        audit: elementAudit(6, '删除元素', `删除元素id：${id}`),
        busy: '正在删除',
      }),
    );

  return (
    <Loaded load={load}>
      {(groups) => (
        <LongList
          data={groups}
          keyExtractor={({ elementId, key, title }) => String(elementId ?? key ?? title)}
          renderItem={({ item }) => (
            <ElementColumns
              element={item}
              readOnly={readOnly}
              onRemove={remove}
              onOpen={(elementCol) =>
                navigation.navigate('PaySheetCol', {
                  elementCol,
                  element: item,
                  readOnly,
                  paySheetId,
                  paySheetPeriodId,
                })
              }
              onAdd={() => navigation.navigate('ElementVarAdd', { element: item })}
            />
          )}
          ListFooterComponent={ListFooter}
        />
      )}
    </Loaded>
  );
}
