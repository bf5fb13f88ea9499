/*
 * Renders the phone's web page as a video player and puts navigation requests to it directly, with
 * `Linking` replaced so that nothing really opens.
 */
import { render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settings } from '../../settings';
import { WebPage } from './index.native';

const video = `${settings.VIDEO_EMBED_URL}abc?start=3`;
/**
 * Calls the handler as the web view would; leaving out `isTopFrame` passes undefined, which must
 * count as the whole page.
 */
const asks = (url: string, isTopFrame?: boolean) =>
  screen.UNSAFE_getByType('WebView' as never).props.onShouldStartLoadWithRequest({ url, isTopFrame });

test('a video knows where it is shown, and what it leads to opens outside of its small frame', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(<WebPage uri={video} isPlayer />);
  const { source, allowsFullscreenVideo } = screen.UNSAFE_getByType('WebView' as never).props;
  expect(source).toEqual({ baseUrl: settings.DOMAIN_URL, html: expect.stringContaining(`<iframe src="${video}"`) });
  expect(allowsFullscreenVideo).toBe(true);

  // Our own page passes by its address, the video by being in an inner frame.
  expect([asks(settings.DOMAIN_URL, true), asks(video, false)]).toEqual([true, true]);
  expect(opened).not.toHaveBeenCalled();
  const site = 'https://www.youtube.com/watch?v=abc';
  // Android doesn't tell which frame it is about.
  expect([asks(site, true), asks(site)]).toEqual([false, false]);
  expect(opened.mock.calls).toEqual([[site], [site]]);
});
