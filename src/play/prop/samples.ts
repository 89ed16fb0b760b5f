import { PropGetInfoMan } from './PropGetInfoMan'

export const PropGetInfo = () => PropGetInfoMan.getIns().showGetInfoDetail(100022, 3)
