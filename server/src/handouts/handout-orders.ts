import { answerOrders } from '../threads/answer-orders';
import { drawHandout } from './draw-handout';

answerOrders(drawHandout);
