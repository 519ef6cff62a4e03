#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace QX::Base {

/// The country where the player is. The backend sends these codes.
NAMED_ENUM(QXBaseCountryCode, Unknown,
           AU, CN, JP, TH, US, IN, MY, KR, SG, HK, TW, PH, VN, FR, EU, DE, IL, SE, IT, NL, GR, ES, AT, GB, BE, AE, RU, KZ,
           PT, SA, DK, IR, NO, CA, MX, SY, UA, KW, BH, LB, QA, OM, JO, CZ, CH, IQ, TR, RO, PA, BR, CL, AR, CO, PL, GE, AZ,
           PS, LT, SK, RS, HU, LU, FI, IS, BG, SI, MD, MK, IE, LI, JE, HR, BA, PY, EE, LV, KG, RE, IM, GG, GI, LY, AM, VG,
           YE, BY, UZ, NI, CY, CU, A2, SM, GP, ZA, EG, ID, PK, GU, PR, MN, NZ, BD, PG, AP, MO, KY, CR, PE, BZ, NG, VE, BS,
           MA, BB, KE, BN, AW, LC, NP, KH, TK, MV, AF, NC, FJ, WF, A1, AL, ME, VA, AQ, KN, WS, MT, TJ, MM, SC, MF, ZW, LR,
           GH, TZ, ZM, MG, AO, NA, CI, SD, CM, MW, MU, GA, ML, BJ, TD, BW, CV, RW, CG, UG, MZ, GM, LS, DZ, GN, SZ, BF, SL,
           SO, NE, CF, TG, SS, BI, GQ, SN, MR, DJ, KM, TN, YT, LA, LK, NR, VU, BT, FM, PF, TL, TO, HN, EC, BO, GT, CC, AD,
           CW, SB, ER, MC, GW, TV, ST, MH, ET, SJ, AS, TM, MQ, TF, SV, SR, GY, TT, GD, DM, DO, HT, TC, BM, MS, AG, MP, GL,
           CK, NU, NF, PN, AX, FO, GS, UM, SX, VC, PM, BL, FK, BQ, KI, PW, UY, GF, JM, AI, SH, CX, IO)

}  // namespace QX::Base
