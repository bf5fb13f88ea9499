import { HorizontalHeader, LoadWebView, Wrapper } from '../../../components';

/** A company proves itself on the platform's web site. */
export const SubmitKYCCompany = () => (
  <Wrapper bgImage={null} scrollEnabled={false}>
    <HorizontalHeader />
    <LoadWebView nextRoute="me/profile" />
  </Wrapper>
);
