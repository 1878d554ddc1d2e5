import { addressEditor } from '../../shared/person/addressEditor';
import { basicEditor } from '../../shared/person/basicEditor';
import { identityEditor } from '../../shared/person/identityEditor';
import { heldRecordScreens } from './Held/heldScreens';

export const basic = heldRecordScreens({
  editor: basicEditor,
  editRoute: 'SelfPersonBasicEntry',
  hasButtons: true,
});
export const birth = heldRecordScreens({
  editor: identityEditor,
  editRoute: 'SelfPersonIdentityEntry',
  isMadeAnew: true,
});
export const address = heldRecordScreens({ editor: addressEditor, editRoute: 'SelfPersonAddressEntry' });
