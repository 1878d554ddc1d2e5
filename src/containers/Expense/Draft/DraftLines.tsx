import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import { memo } from 'react';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { isOn } from '../../../components/form/flags';
import { yuan } from '../../../helpers/money';
import { navigation } from '../../../navigation/navigation';
import { keptRows } from '../keptRows';

/** The expenses of a draft. There may be hundreds, which are not drawn again while somebody types. */
export const DraftLines = memo(({ lines }: Pick<ReportDraft, 'lines'>) =>
  keptRows(lines).map(
    (line) =>
      line.detail && (
        <FormFieldRow
          key={line.uid}
          title={line.detail.name}
          titleWidth="auto"
          align="right"
          value={yuan(line.detail.grossAmount)}
          onPress={() =>
            navigation.navigate('SelfExpReportDraftLine', {
              line,
              operation: isOn(line.detail?.isPerDiem) ? 'READ' : 'EDIT',
            })
          }
        />
      ),
  ),
);
