import { useState } from 'react';
import { Images } from '../../../assets/images';
import { HorizontalHeader, imgBackgroundStyles, MyLogo, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Notification } from '../../../features';
import { useProfile } from '../../../store';
import { ChatSupportGroups } from '../list/ChatSupportGroups';
import { useLive } from '../live/useLive';
import { ChatSupportQA } from '../panels/ChatSupportQA';

interface ChatSupportParams {
  /** Nothing leads back. */
  hiddenHeader?: boolean;
  [value: string]: unknown;
}

/** Where every conversation begins. */
export function ChatSupport({ route }: ScreenProps<ChatSupportParams | undefined>) {
  const isAdmin = Boolean(useProfile()?.UserChatPermission);
  const [isRefreshing, setRefreshing] = useState(false);
  useLive({});
  return (
    <Wrapper
      theme="dark"
      themeRefresh="light"
      bgImage={Images.bgChatC}
      bgImageStyle={imgBackgroundStyles.img}
      scrollEnabled={!isAdmin}
      onRefresh={isAdmin ? undefined : () => setRefreshing(true)}
    >
      <HorizontalHeader
        heading="communicate.live_chat"
        visibleButtonBack={route.params?.hiddenHeader !== true}
        left={<MyLogo size={30} />}
        title={route.params?.hiddenHeader === true ? undefined : <MyLogo size={30} />}
        right={<Notification />}
      />
      <ChatSupportGroups isRefresh={isRefreshing} onSetRefreshing={setRefreshing} />
      {!isAdmin && <ChatSupportQA />}
    </Wrapper>
  );
}
