export { QuizModal, type QuizModalHandle, type QuizQuestion } from './QuizModal';
