export { badgeRequest, TrustPilotSubmit } from './TrustPilotSubmit';
