import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { color } from '../../../components/theme';

/**
 * The frame of every picker. It ends where the phone's keyboard begins, so that who has searched sees all that is found, and
 * the bar with "确定".
 */
export const PickerScreen = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={{ flex: 1, backgroundColor: color.ground }}>
    {children}
  </KeyboardAvoidingView>
);
