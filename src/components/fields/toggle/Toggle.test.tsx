import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Toggle } from '.';

/** Stores the flip, asks, and takes it back. */
function Refusing() {
  const [value, setValue] = useState(false);
  const flip = (next: boolean) => {
    setValue(next);
    setTimeout(() => setValue(false), 100);
  };
  return <Toggle label="Pay by itself" value={value} onValueChange={flip} />;
}

test('a switch goes back when its owner refuses', async () => {
  await render(<Refusing />);
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(screen.getByRole('switch').props.value).toBe(true);
  expect(await screen.findByRole('switch', { checked: false })).toBeTruthy();
});

test('a switch whose change came to nothing shows its value again, though that has never moved', async () => {
  await render(<Toggle label="Pay by itself" value={false} onValueChange={async () => undefined} />);
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(await screen.findByRole('switch', { checked: false })).toBeTruthy();
});

test('in a form "off" is a value of its own', async () => {
  const onChange = jest.fn();
  await render(<Toggle label="Pay by itself" input={{ value: false, onChange }} value={true} />);
  expect(screen.getByRole('switch').props.value).toBe(false);
  await fireEvent.press(screen.getByText('Pay by itself'));
  expect(onChange).toHaveBeenCalledWith(true);
});
