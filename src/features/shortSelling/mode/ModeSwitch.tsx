import { SwitchMenu } from '../../../components';
import { MODE_ROUTES } from '../../../tables';

interface ModeSwitchProps {
  isTrial: boolean;
  /** Told at the press. */
  onChange: (isTrial: boolean) => void;
  /** While something is being ordered. */
  disabled?: boolean;
  theme?: 'light' | 'dark';
}

/** Real or demo money. Ask for everything by the mode (`usePairs(isTrial)`): then nothing of the other one is left. */
export const ModeSwitch = ({ isTrial, onChange, disabled, theme = 'dark' }: ModeSwitchProps) => (
  <SwitchMenu
    menus={MODE_ROUTES}
    activeMenu={Number(isTrial)}
    onSelectType={(position) => onChange(position === 1)}
    disabled={disabled}
    MenuWidth={130}
    MenuHeight={36}
    theme={theme}
  />
);
