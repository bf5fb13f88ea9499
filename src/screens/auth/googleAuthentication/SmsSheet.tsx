import type { Ref } from 'react';
import { View } from 'react-native';
import { DebitCardConfirmOTP, ParsedText } from '../../../components';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/bottomSheetModal';
import { HeaderModalTitle } from '../../../components/headerModalTitle';
import { t } from '../../../i18n';
import { type ErrorRecord, Utils } from '../../../utils';
import { useBusy } from '../parts/useBusy';
import { SmsSheetStyle } from './SmsSheetStyle';
