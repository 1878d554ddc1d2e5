import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { isOn } from '../../../components/form/flags';
import { readCompanyOptions } from '../../../helpers/companyOptions';
import { getDate } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { readList, readRecordSoFar } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { chooseAndAdd, type EnoFacet, enoFacets, primaryOf } from '../../../shared/employment/enoFacets';
import { statusText } from '../../../shared/employment/statusText';
import { RecordPage } from '../../../shared/records/RecordPage';
import { isInUse } from '../../../shared/records/versions';
import { EnoSection, SectionLine } from './EnoSection';

const { org, job, pos, reportTo, loc, payMethod } = enoFacets;

/** What a person is employed as today. */
export default function EnoBasic({ navigation, route }: ScreenProps<'EnoBasic'>) {
  const { person, context } = route.params;

  async function load() {
    const { pid, primaryEnoId } = person ?? {};
    const [summary, enos, options] = await Promise.all([
      readRecordSoFar(hr.enoEnoSummaryGet({ enoId: primaryEnoId, context })),
      context === 'self' ? [] : readList<{ id: Id; pid?: Id; name?: string }>(hr.personEnos({ pid })),
      readCompanyOptions('pos_management_model'),
    ]);
    if (!summary || !enos) return;
    // Without an employment there is nothing to assign to.
    const eno = enos.find(({ id }) => isSameId(id, primaryEnoId)) ?? enos.at(0);
    return { summary, eno, isByPosition: options.pos_management_model === 1 };
  }

  return (
    <RecordPage load={load}>
      {({ summary, eno, isByPosition }) => {
        const { basic, instance } = summary;
        // The list that led here may have a former unit, which is not to be saved again.
        const unit = primaryOf(summary.orgs);
        const params = { person: person && { ...person, orgId: unit?.orgId ?? person.orgId }, eno, context };

        const assigned = (facet: EnoFacet) => {
          const rows = listOf(summary[facet.summary]).filter(isInUse);
          return (
            <EnoSection
              key={facet.word}
              title={facet.title}
              onPress={() => navigation.navigate(`Eno${facet.word}`, params)}
              onAdd={eno && (() => void chooseAndAdd(facet, eno.id, rows))}
            >
              {rows.map((row) => (
                <SectionLine
                  key={row.id}
                  isPrimary={isOn(row.isPrimary)}
                  text={facet.nameOf(row)}
                  more={facet === reportTo ? row.jobName : undefined}
                />
              ))}
            </EnoSection>
          );
        };
        const general = (
          <EnoSection key="general" title="通用" onPress={() => navigation.navigate('EnoGeneral', params)}>
            <SectionLine text={statusText(basic?.statusId)} more={basic?.workTimeTypeName} />
          </EnoSection>
        );
        const terms = instance?.dateTo ? undefined : instance;
        const employment = (
          <EnoSection
            key="employment"
            title="雇佣信息"
            onPress={() => navigation.navigate('EnoEmploy', params)}
          >
            <SectionLine text="入职日期:" more={getDate(terms?.employDate)} />
            <SectionLine
              text="合同工资:"
              more={terms?.contractSalary ? `￥${terms.contractSalary}` : undefined}
            />
          </EnoSection>
        );
        // Companies that manage by positions derive the unit, the job and the place from them.
        return isByPosition
          ? [general, assigned(pos), assigned(payMethod), employment]
          : [
              ...[assigned(org), assigned(job), general],
              ...[assigned(reportTo), assigned(loc), assigned(payMethod), employment],
            ];
      }}
    </RecordPage>
  );
}
