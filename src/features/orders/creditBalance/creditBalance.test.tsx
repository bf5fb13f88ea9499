import { fireEvent, render, screen } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { answered, signIn } from '../../../api/forTests';
import { CreditBalance } from '.';

const backend = backendForTests();

beforeAll(() => signIn());

const answer = (body: unknown) =>
  backend.world.faults.add({ path: 'get-hold-withdraw-detail', kind: 'refuse', status: 200, body });

test('held dollars are summed without losing a cent', async () => {
  answer({
    Result: [
      { Amount: 0.7, ValidDate: '2027-02-01T10:00:00Z' },
      { Amount: 0.1, Reason: 'Under review' },
    ],
  });
  await render(<CreditBalance balance={120.5} />);
  await fireEvent.press(await screen.findByRole('button', { name: 'Available Balance' }));
  expect(screen.getByText(/\$120\.5\. Another \$0\.8 is pending/)).toBeTruthy();
  expect(screen.getByText('Under review')).toBeTruthy();
});

test.each([[{ Result: [] }], [{ Result: null }], [{ Result: { Amount: 5 } }]])(
  '%j holds nothing back',
  async (body) => {
    const hold = answer(body);
    await render(<CreditBalance balance={null} />);
    await answered(hold);
    expect(screen.getByText('-- USD')).toBeTruthy();
    expect(screen.queryByRole('button')).toBeNull();
  },
);
