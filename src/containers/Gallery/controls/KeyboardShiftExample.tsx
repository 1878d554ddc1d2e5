import { useState } from 'react';
import { ScrollView } from 'react-native';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { TextInputRow } from '../../../components/form/TextInputRow';
import { KeyboardAwareContainer } from '../../../components/KeyboardAwareContainer';
import { Divider, ListFooter } from '../../../components/Spacers';

function Input({ title }: { title: string }) {
  const [value, setValue] = useState<string | null>('');
  return (
    <>
      <Divider />
      <HeadingRow title="basic" />
      <TextInputRow title={title} value={value} onChange={setValue} align="right" placeholder="请输入" />
    </>
  );
}

export default function KeyboardShiftExample() {
  return (
    <KeyboardAwareContainer>
      <ScrollView>
        {[...'ABCDEF'].map((letter) => (
          <Input key={letter} title={`输入框 ${letter}`} />
        ))}
        <ListFooter />
      </ScrollView>
    </KeyboardAwareContainer>
  );
}
