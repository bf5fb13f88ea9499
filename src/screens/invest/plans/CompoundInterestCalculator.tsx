import BigNumber from 'bignumber.js';
import { useState } from 'react';
import { View } from 'react-native';
import { NumberField, Text, TransferSwitch, VerticalHeader, Wrapper } from '../../../components';
import { changeField, Field, Form, type FormName, useFormValue } from '../../../store';
import { Validators } from '../../../utils';
import { CompoundInterestStyle as styles } from './CompoundInterestStyle';
import { toContinuous, toYearly } from './interest';
import { CalculatorButtons } from './parts/CalculatorButtons';

const form: FormName<{ value: string }> = 'COMPOUND_INTEREST_FORM';
const group = 'extension.compound_interest';
/** Percent a year. Above it the other rate has more digits than a line. */
const max = 1000;

/** Says a rate that grows without a pause as one that is paid once a year, and the other way round. */
export function CompoundInterestCalculator() {
  const [isForth, setForth] = useState(true);
  const [result, setResult] = useState<string>();
  const value = useFormValue(form, 'value') ?? '';
  const to = isForth ? 'apr' : 'apy';

  const onReset = () => {
    setResult(undefined);
    changeField(form, 'value', '');
  };
  const onConvert = () => {
    setForth(!isForth);
    onReset();
  };
  const onCalculate = () => setResult((isForth ? toYearly(value) : toContinuous(value)).toFixed());

  return (
    <Form name={form} onSubmit={onCalculate}>
      <Wrapper theme="dark">
        <VerticalHeader title={`${group}.title`} subtitle={`${group}.desc`} />
        <View style={styles.content}>
          <TransferSwitch
            fromValue={`${group}.apy`}
            toValue={`${group}.apr`}
            value={isForth}
            onSwitchChange={onConvert}
            containerStyle={styles.direction}
          />
          <Field
            form={form}
            name="value"
            component={NumberField}
            theme="dark"
            label={`${group}.interest`}
            placeholder="0.0%"
            validate={[Validators.required, Validators.maxValue(max)]}
            errorValues={{ max }}
          />
          {result !== undefined && (
            <View role="status" style={styles.output}>
              <Text value="extension.output_interest" style={styles.outputCaption} />
              <Text style={styles.outputValue}>
                {`${result}% `}
                <Text value={`${group}.${to}`} style={styles.outputValue} />
              </Text>
              <Text
                value={`${group}.output_${to}_desc`}
                i18nParams={{ value, result, rate_month: new BigNumber(result).div(12).dp(4).toFixed() }}
                style={styles.outputText}
              />
            </View>
          )}
        </View>
        <CalculatorButtons form={form} isUntouched={!value} onReset={onReset} />
      </Wrapper>
    </Form>
  );
}
