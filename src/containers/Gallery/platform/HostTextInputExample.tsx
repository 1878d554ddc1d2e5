import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { type } from '../../../components/theme';

const translate = (text: string) =>
  text
    .split(' ')
    .map((word) => word && '🍕')
    .join(' ');

export default function HostTextInputExample() {
  const [text, setText] = useState('');
  return (
    <View style={{ padding: 10 }}>
      <TextInput
        style={{ height: 40, fontSize: type.body }}
        placeholder="Type here to translate"
        onChangeText={setText}
      />
      <Text style={{ padding: 10, fontSize: 42 }}>{translate(text)}</Text>
    </View>
  );
}
