import { useEffect, useRef, useState } from 'react';
import type { DayInputProps, DayPickerProps } from './types';

/** "sheet" is a view that somebody has to frame, "dialog" brings its own frame, "input" needs no picker at all. */
export const pickerKind: 'sheet' | 'dialog' | 'input' = 'input';

export const DayPicker = (_props: DayPickerProps) => null;

const over = { position: 'absolute', inset: 0 } as const;
const unseen = { ...over, width: '100%', height: '100%', opacity: 0, cursor: 'pointer' } as const;
/** In place of the field's value, below its label. */
const typed = {
  position: 'absolute',
  inset: 'auto 1px 1px',
  height: 26,
  padding: '0 9px',
  border: 0,
  outline: 0,
  font: '13px system-ui, sans-serif',
  color: '#1C1C1C',
  background: '#FFFFFF',
  colorScheme: 'light',
} as const;

/**
 * The browser's own date input lies unseen over the field: its calendar opens there. Days can be typed as well; it is
 * seen then, and what is typed stays its own until somebody is done with it.
 */
export function DayInput({ day, opensAt, earliest, latest, label, note, disabled, onPick, onRefuse }: DayInputProps) {
  const [isFocused, setFocused] = useState(false);
  const [isTyping, setTyping] = useState(false);
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (input.current && input.current.value !== day) input.current.value = day;
  }, [day]);
  const take = ({ value, validationMessage }: HTMLInputElement) => {
    onRefuse(validationMessage);
    if (value && value !== day && !validationMessage) onPick(value);
  };
  const finish = (field: HTMLInputElement) => {
    setTyping(false);
    if (isTyping) take(field);
  };
  /** A browser tells only of changes: the calendar opens at a day that the field doesn't hold, and so can be given it. */
  const open = (field: HTMLInputElement) => {
    const held = field.value;
    field.value = held || opensAt;
    field.showPicker?.();
    field.value = held;
  };
  return (
    <>
      {isFocused && <div style={{ ...over, outline: '2px auto', pointerEvents: 'none' }} />}
      <input
        ref={input}
        type="date"
        aria-label={label}
        aria-invalid={Boolean(note)}
        aria-describedby={note}
        defaultValue={day}
        min={earliest ?? '1900-01-01'}
        max={latest}
        disabled={disabled}
        onFocus={() => setFocused(true)}
        onBlur={({ currentTarget }) => {
          setFocused(false);
          finish(currentTarget);
          // What is no whole day leaves the old one.
          currentTarget.value = day;
        }}
        onKeyDown={({ key, currentTarget }) => {
          if (/^(\d|Backspace|Delete|ArrowUp|ArrowDown)$/.test(key)) setTyping(true);
          if (key === 'Enter') finish(currentTarget);
        }}
        onClick={({ currentTarget }) => {
          finish(currentTarget);
          open(currentTarget);
        }}
        onChange={({ currentTarget }) => isTyping || take(currentTarget)}
        style={isTyping ? typed : unseen}
      />
    </>
  );
}
