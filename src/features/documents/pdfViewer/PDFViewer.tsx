import { useState } from 'react';
import { Pressable } from 'react-native';
import { askShared, downloadFile, heldAnswer, reload, useLoad } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader } from '../../../components/pages/horizontalHeader';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { LoadingView } from '../../../components/pages/loadingView';
import type { ScreenProps } from '../../../components/pages/screen';
import { Wrapper } from '../../../components/pages/wrapper';
import { t, tText } from '../../../i18n';
import { files } from '../../../platform/files';
import { openLink } from '../../../platform/openLink';
import { PdfView } from '../../../platform/pdf';
import { settings } from '../../../settings';
import { Colors, GlobalStyle } from '../../../theme';
import { PDFViewerStyle } from './PDFViewerStyle';

export interface PDFViewerParams {
  /** The document's address. */
  url?: string;
  /** Without one: the investment whose agreement it is. */
  id?: number | string;
  /** A text key, or the text itself. */
  title: string;
}

const agreement = `${settings.DOMAIN_URL}lo-api/lo-investment/assignment-agreement/`;

/** One PDF document, with its pages counted. It is fetched once, and goes when its customer signs out. */
export function PDFViewer({ route }: ScreenProps<PDFViewerParams>) {
  const { url, id, title } = route.params;
  const address = url || `${agreement}${id}/`;
  const load = () => downloadFile(address, 'pdf');
  const copy = useLoad(
    address,
    async () => heldAnswer<Awaited<ReturnType<typeof load>>>(address) ?? askShared(address, load),
  );
  const [page, setPage] = useState<string>();
  const [isBroken, setBroken] = useState(false);

  const again = async () => {
    // What is kept can't be read.
    if (isBroken) await reload(address);
    setBroken(false);
    await copy.reload();
  };
  const handOver = () => void (copy.data ? files.keep(copy.data, `${tText(title)}.pdf`) : openLink(address));

  return (
    <Wrapper bgImage={null} scrollEnabled={false}>
      <HorizontalHeader
        title={title}
        subTitle={page}
        containerStyle={GlobalStyle.common.headerBorderBottom}
        right={
          <Pressable
            role="button"
            aria-label={t('common.button.download')}
            hitSlop={11}
            onPress={handOver}
            style={({ pressed }) => pressed && PDFViewerStyle.pressed}
          >
            <Images.icDownload width={22} height={22} fill={Colors.black} />
          </Pressable>
        }
      />
      {copy.loading && !copy.data ? (
        <LoadingView theme="light" />
      ) : copy.data && !isBroken ? (
        <PdfView
          path={copy.data.path}
          gap={20}
          label={tText(title)}
          onPage={(number, pages) => setPage(`Page ${number}/${pages}`)}
          onFailed={() => setBroken(true)}
          style={PDFViewerStyle.document}
        />
      ) : (
        <LoadFailed onRetry={() => void again()} />
      )}
    </Wrapper>
  );
}
