import type { ScreenProps } from '../../navigation/routes';
import { colourEditor } from '../../shared/person/identityEditor';
import { measurementEditor } from '../../shared/person/measurementFields';
import { HeldEditPage } from './Held/HeldEditPage';

const titled = (edit: string) => ({ titles: { add: edit, edit } });

export default function SelfPersonPhysiologyEntryEdit({
  route: { params },
}: ScreenProps<'SelfPersonPhysiologyEntryEdit'>) {
  if (params.actionType === 'Color')
    return <HeldEditPage kind={{ editor: colourEditor, ...titled('先天生理信息编辑') }} {...params} />;
  return <HeldEditPage kind={{ editor: measurementEditor, ...titled('后天生理信息编辑') }} {...params} />;
}
