import { useState } from 'react';
import { View } from 'react-native';
import { Body, FilledButton, HorizontalHeader, Link, Text, Wrapper } from '../../components';
import { ModalLayer } from '../../components/modalLayer';

export default function Kit() {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ height: 800 }}>
      <Wrapper theme="dark" onRefresh={() => new Promise((resolve) => setTimeout(resolve, 1500))}>
        <HorizontalHeader title="common.history" />
        <Body>
          <Text value="common.history" />
          <FilledButton title="common.button.confirm" onPress={() => setOpen(true)} />
          <FilledButton title="common.button.cancel" btnType="secondary" />
          <FilledButton title="common.button.cancel" loading />
          <Link text="common.history" />
        </Body>
      </Wrapper>
      <ModalLayer visible={isOpen} onBackdropPress={() => setOpen(false)}>
        <View style={{ marginTop: 'auto', backgroundColor: 'white', padding: 30 }}>
          <FilledButton title="common.button.close" onPress={() => setOpen(false)} />
        </View>
      </ModalLayer>
    </View>
  );
}
